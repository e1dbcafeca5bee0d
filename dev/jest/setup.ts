import './phoneStorage';

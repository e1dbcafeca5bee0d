/*
 * Turns a scenario's icon number into a drawing. The component itself is returned, not an element,
 * so the caller sets the size.
 */
import type { ComponentType } from 'react';
import { DoctorSvg } from '#/ui-kit/drawings/DoctorSvg';
import { EatingSvg } from '#/ui-kit/drawings/EatingSvg';
import { MakingPlansSvg } from '#/ui-kit/drawings/MakingPlansSvg';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { QuickChatsTileIconSvg } from '#/ui-kit/drawings/QuickChatsTileIconSvg';
import { RestaurantSvg } from '#/ui-kit/drawings/RestaurantSvg';
import { WeatherSvg } from '#/ui-kit/drawings/WeatherSvg';

/**
 * Partial makes a lookup possibly undefined for the compiler, which is why the fallback is needed.
 */
const icons: Partial<Record<number, ComponentType<PictureDrawingProps>>> = {
  1: QuickChatsTileIconSvg,
  2: MakingPlansSvg,
  3: WeatherSvg,
  4: DoctorSvg,
  5: RestaurantSvg,
  6: EatingSvg,
};

/**
 * A number without an entry, such as 0 or 7, gets the same drawing as 1.
 */
export const getQuickChatScenarioIcon = (icon: number): ComponentType<PictureDrawingProps> =>
  icons[icon] ?? QuickChatsTileIconSvg;

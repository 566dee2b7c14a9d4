namespace App.Shop.SkateSlider;

/// <summary>A row of skateboards.</summary>
public sealed class SkateSliderControl : GunSliderControl;

namespace App.Util;

/// <summary>A body in the water. Most float by the water's rules.</summary>
readonly record struct WaterTarget(Collider Collider, Body Body, CustomWaterUpforce? CustomUpforce);

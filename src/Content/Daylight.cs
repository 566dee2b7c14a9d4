namespace Content;

/// <summary>The sky with its sun.</summary>
static class Daylight
{
    /// <summary>A warm one in summer.</summary>
    public static SceneObject Afternoon() => Build(new Sky { clouds = 0.45f }, sunHeight: 38, sunYaw: 52);

    /// <param name="sunHeight">Degrees above the horizon.</param>
    /// <param name="sunYaw">Degrees: the way its light falls.</param>
    public static SceneObject Build(Sky sky, float sunHeight, float sunYaw) => new("Daylight")
    {
        Components = { sky },
        Children =
        {
            new SceneObject("Sun")
            {
                Transform = { LocalEulerAngles = new(sunHeight, sunYaw, 0) },
                Components = { new Light { isSun = true, color = Palette.Sunlight, intensity = 1.1f } },
            },
        },
    };
}

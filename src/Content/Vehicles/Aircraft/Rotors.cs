namespace Content.Vehicles.Aircraft;

/// <summary>What turns too fast for the eye.</summary>
static class Rotors
{
    public static readonly Material Blur = new()
    {
        Name = "Rotor blur", color = Palette.Ink with { A = 0.16f }, blend = BlendMode.Transparent, doubleSided = true
    };
}

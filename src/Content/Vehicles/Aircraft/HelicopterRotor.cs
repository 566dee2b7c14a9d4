/*
 * Makes the visible body, the standing and the blurred main rotor and the tail rotor for one
 * helicopter. The constructor leaves the rotor at rest, and the vehicle that uses it changes to
 * the blur, at once or through its manager. All goes into the vehicle's tree, whereas Sound is a
 * component that the vehicle must add to its root itself. Each vehicle needs its own instance,
 * because these objects become its children.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Aircraft;

/// <summary>The body of a helicopter with everything on it that turns.</summary>
sealed class HelicopterRotor
{
    public HelicopterRotor(Color paint, Color accent)
    {
        Still = new SceneObject("Rotor")
        {
            Components =
            {
                new MeshRenderer { mesh = HelicopterModel.Rotor, material = Paintwork.Trim },
                new RotateObject { axis = Vector3.UnitY, rate = 900, Enabled = false },
            },
        }.At(0, HelicopterModel.MastTop, 0);
        // While this is inactive its blades rest too, so their RotateObject can stay enabled,
        // unlike the one on Still.
        Blur = new SceneObject("Turning rotor")
        {
            Active = false,
            Components = { new MeshRenderer { mesh = HelicopterModel.RotorBlur, material = Rotors.Blur, castsShadow = false } },
            Children =
            {
                // Blades that one still makes out in the blur.
                new SceneObject("Blades")
                {
                    Components = { new MeshRenderer { mesh = HelicopterModel.Rotor, material = Paintwork.Trim },
                        new RotateObject { axis = Vector3.UnitY, rate = 1700 } },
                },
            },
        }.At(0, HelicopterModel.MastTop, 0);
        // Has to come after Still and Blur are set, since it takes both into the array.
        All =
        [
            new("Body") { Components = { new MeshRenderer { mesh = HelicopterModel.Body(paint, accent), material = Paintwork.Trim } } },
            Still, Blur,
            new SceneObject("Tail rotor") { Components =
                { new MeshRenderer { mesh = HelicopterModel.SmallRotor, material = Paintwork.Trim } } }.At(HelicopterModel.TailRotor),
        ];
    }

    public SceneObject Still { get; }

    public SceneObject Blur { get; }

    public SceneObject[] All { get; }

    public AudioSource Sound { get; } = Sandpiper.Loop("Rotor", 1, 220);

    /// <summary>It waits inside the machine until that bursts.</summary>
    public static SceneObject Wreck(Color paint, Color accent)
    {
        // Wears the same body mesh in the same colours as the whole machine, but without rotors,
        // so callers should pass the colours they gave the constructor.
        var wreck = Wrecks.Of(HelicopterModel.Body(paint, accent), 700, Bounds.Around(new(0, 1.1f, -0.6f), new(1.7f, 2, 6)),
            new(0, 1.4f, 0.3f));
        wreck.Active = false;
        return wreck;
    }
}

/*
 * Gives a car looping sources for rolling and squealing on child objects, and returns the
 * component that gets them along with the wheels, a clip and a material for soft ground. The
 * caller still has to attach that component.
 */
using Content.City.Ground;

namespace Content.Vehicles.Assembly;

static class TyreNoise
{
    /// <summary>The sources stand below the car, as the engine owns those on it.</summary>
    public static TyreSounds Of(SceneObject car, params Wheel[] wheels)
    {
        var (roll, squeal) = (SingleSounds.OfMotion("WheelRoll", 40), SingleSounds.OfMotion("Squeal", 70));
        car.Children.Add(new SceneObject("Tyre noise") { Children =
        {
            new SceneObject("Roll") { Components = { roll } }, new SceneObject("Squeal") { Components = { squeal } },
        } });
        return new()
        {
            wheels = wheels, roll = roll, squeal = squeal, softSound = Resources.Load<AudioClip>("Sounds/Vehicles/SoftRoll"),
            softGround = SoftGround.Material,
        };
    }
}

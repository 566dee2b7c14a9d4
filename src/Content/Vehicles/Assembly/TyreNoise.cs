using Content.City.Ground;

namespace Content.Vehicles.Assembly;

static class TyreNoise
{
    /// <summary>The sources stand below the car, as the engine owns those on it.</summary>
    public static TyreSounds Of(SceneObject car, params Wheel[] wheels)
    {
        var (roll, squeal) = (SingleSounds.Source("WheelRoll", 40, loop: true), SingleSounds.Source("Squeal", 70, loop: true));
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

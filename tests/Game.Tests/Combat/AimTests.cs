/*
 * Checks where the hero aims when something stands between the camera and his back. The one test
 * loads the proving ground, sets hero and camera in line, puts the thing in the way and then reads
 * the VirtualTarget. A second passes after each change, so that camera and target have caught up.
 */
using App.Weapons;

namespace Game.Tests.Combat;

public sealed class AimTests : GameTest
{
    /// <summary>He would turn round and shoot at it, or set it on fire beside him.</summary>
    /// <param name="isOnTheLine">It is slim, and stands right before the crosshair.</param>
    [Theory]
    [InlineData("Vehicles/ambulance", false)]
    [InlineData("City/Props/Lamp", true)]
    [InlineData("Plants/Palm", true)]
    [InlineData("Plants/Linden", true)]
    public void Whoever_has_a_parked_car_a_post_or_a_trunk_at_his_back_aims_past_it(string id, bool isOnTheLine)
    {
        SceneLoader.Load(SceneNames.ProvingGround);
        Run(0.5f);
        var (hero, rig) = (World.FindByTag(Tags.Player)!.Transform, World.Find<CameraRigController>()!);
        hero.SetPose(new(0, 0, -100), Quaternion.Identity);
        rig.LookAhead(hero);
        Run(1);
        var (camera, mark) = (Camera.Main!, ServiceLocator.GetGameObject(Tags.CrossHair)!.Transform.Position);
        // Slim things go two metres along the ray through the crosshair, as they would otherwise
        // miss it; the wide car goes 1.9 metres behind him.
        var place = isOnTheLine ? Maths.Flat(camera.SightRay(new(mark.X, mark.Y)).At(2)) : new(0, 0.1f, -101.9f);
        var thing = Resources.Load<SceneObject>(id)!.Instantiate(place, Maths.Euler(0, 90));
        Run(1);

        // Makes sure first that the ray really meets the thing, since an empty line of sight would
        // pass the next check for nothing.
        Assert.True(PhysicsQuery.Ray(camera.SightRay(new(mark.X, mark.Y)), out var hit, 20) && hit.Collider.Object.Root == thing,
            "It is not between him and the eye.");
        var aim = World.Find<VirtualTarget>()!.Transform.Position - hero.Position;
        // He looks along +Z from where he stands, so a target on the thing behind him would give a
        // negative Z.
        Assert.True(aim.Z > 1, $"He aims at {aim}.");
    }
}

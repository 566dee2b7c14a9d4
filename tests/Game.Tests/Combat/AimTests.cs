using App.Weapons;

namespace Game.Tests.Combat;

public sealed class AimTests : GameTest
{
    /// <summary>He would turn round and set it on fire beside him.</summary>
    [Fact]
    public void Whoever_has_a_parked_car_at_his_back_aims_past_it()
    {
        SceneLoader.Load(SceneNames.ProvingGround);
        Run(0.5f);
        var (hero, rig) = (World.FindByTag(Tags.Player)!.Transform, World.Find<CameraRigController>()!);
        hero.SetPose(new(0, 0, -100), Quaternion.Identity);
        var car = Resources.Load<SceneObject>("Vehicles/ambulance")!.Instantiate(new(0, 0.1f, -101.9f), Maths.Euler(0, 90));
        rig.LookAhead(hero);
        Run(1);

        var (camera, mark) = (Camera.Main!, ServiceLocator.GetGameObject(Tags.CrossHair)!.Transform.Position);
        Assert.True(PhysicsQuery.Ray(camera.SightRay(new(mark.X, mark.Y)), out var hit, 20) && hit.Collider.Object.Root == car,
            "The car is not between him and the eye.");
        var aim = World.Find<VirtualTarget>()!.Transform.Position - hero.Position;
        Assert.True(aim.Z > 1, $"He aims at {aim}.");
    }
}

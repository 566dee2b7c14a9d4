using App.Shop.GunSlider;

namespace App.Player;

/// <summary>Lets exactly one way of moving the main camera work, or none. They stand beside it on the camera's object.</summary>
[CreationOrder(WakeOrder.Cameras)]
public sealed class CameraManager : Component
{
    /// <summary>Share of a view that has to be level to tell where it looks.</summary>
    const float LeastAhead = 0.2f;

    /// <summary>All ways, those that this camera lacks left empty.</summary>
    Component?[] cameras = [];

    /// <summary>Waits until a shot is over; and where the eye was then, as the hero sees it.</summary>
    Component? interrupted;
    (Vector3 Position, Quaternion Rotation) place;
    GunShopCamera? gunShopCamera;
    ClothesShopCamera? clothesShopCamera;
    HelicopterCamera? helicopterCamera;
    SkateboardCamera? skateboardCamera;
    AirplaneCamera? aircraftCamera;
    DogShopCamera? dogShopCamera;
    HairDressingSaloonCamera? hairDressingSaloonCamera;
    LootCamera? lootCamera;
    Vector3 initialPosition;
    Quaternion initialRotation;

    Component? Current => Array.Find(cameras, static camera => camera.OrNull() is { Enabled: true });

    public RigCamera? rigCamera { get; private set; }

    public RestPlaceCamera? RestPlaceCamera { get; private set; }

    protected override void OnCreated()
    {
        cameras =
        [
            gunShopCamera = Find<GunShopCamera>(), clothesShopCamera = Find<ClothesShopCamera>(),
            helicopterCamera = Find<HelicopterCamera>(), skateboardCamera = Find<SkateboardCamera>(),
            aircraftCamera = Find<AirplaneCamera>(), rigCamera = Find<RigCamera>(),
            RestPlaceCamera = Find<RestPlaceCamera>(), dogShopCamera = Find<DogShopCamera>(),
            hairDressingSaloonCamera = Find<HairDressingSaloonCamera>(), lootCamera = Find<LootCamera>(),
        ];
        (initialPosition, initialRotation) = (Transform.Position, Transform.Rotation);
    }

    public void EnableCamera(Component? camera)
    {
        foreach (var other in cameras)
            if (other.Exists() && other != camera)
                other.Enabled = false;
        if (camera.Exists())
            camera.Enabled = true;
    }

    /// <summary>Whatever moves the camera in the air or on a board waits. The hero's own has a rig, which the shot puts aside.</summary>
    public void BeginShot()
    {
        if (Current.OrNull() is not { } camera || camera == rigCamera || ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } hero)
            return;
        interrupted = camera;
        place = (hero.InverseTransformPoint(Transform.Position), Quaternion.Conjugate(hero.Rotation) * Transform.Rotation);
        camera.Enabled = false;
    }

    /// <summary>It is back where the hero has flown meanwhile, unless something else has the camera by now.</summary>
    public void EndShot()
    {
        if (interrupted.Exists() && !Current.Exists() && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } hero)
        {
            Transform.SetPose(hero.TransformPoint(place.Position), hero.Rotation * place.Rotation);
            interrupted.Enabled = true;
        }
        interrupted = null;
    }

    /// <summary>Off a board or out of an aircraft the player goes on looking where he looked.</summary>
    public void SetPlayerCamera()
    {
        var (wasRiding, ahead) = (Current is SkateboardCamera or HelicopterCamera or AirplaneCamera, Maths.Flat(Transform.Forward));
        EnableCamera(rigCamera);
        rigCamera!.ClearVehicle();
        if (!wasRiding || rigCamera.cameraController.OrNull() is not { } rig
            || ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } hero)
            return;
        rig.LookAhead(hero);
        // Above a ramp the picture looks straight down.
        if (ahead.Length() > LeastAhead)
            rig.Yaw = Maths.EulerOf(Maths.LookRotation(ahead)).Y;
    }

    public void SetVehicleCamera(VehicleComponents vehicle)
    {
        EnableCamera(rigCamera);
        rigCamera!.SetVehicle(vehicle);
    }

    public void SetRigCamera() => EnableCamera(rigCamera);

    /// <summary>Whatever moves the camera goes on.</summary>
    public void SetWreckCamera(WreckHelper wreck) => rigCamera!.SetWreck(wreck);

    public bool RunningWreckCamera() => rigCamera.OrNull()?.Mode == RigCameraMode.Wreck;

    public void SetMenuCamera()
    {
        EnableCamera(null);
        Transform.SetPose(initialPosition, initialRotation);
    }

    public void SetGunShopCamera(GunSliderControl sliderControl)
    {
        gunShopCamera!.sliderControl = sliderControl;
        EnableCamera(gunShopCamera);
    }

    public void SetClothesShopCamera() => EnableCamera(clothesShopCamera);

    public void SetHelicopterCamera(Transform target)
    {
        helicopterCamera!.targetPosition = target;
        EnableCamera(helicopterCamera);
    }

    public void SetSkateboardCamera(SceneObject board)
    {
        skateboardCamera!.ConnectSkateboard(board);
        EnableCamera(skateboardCamera);
    }

    public void SetAircraftCamera(Transform target)
    {
        aircraftCamera!.Target = target;
        EnableCamera(aircraftCamera);
    }

    public void SetDogShopCamera() => EnableCamera(dogShopCamera);

    /// <summary>After <see cref="RestPlaceCamera.CameraPosition"/> was set.</summary>
    public void SetRestPlaceCamera() => EnableCamera(RestPlaceCamera);

    public void SetHairDressingSaloonCamera() => EnableCamera(hairDressingSaloonCamera);

    public bool IsAtLoot => lootCamera.OrNull() is { Enabled: true };

    /// <summary>It shows something that is for sale, or the hero in it.</summary>
    public bool IsInShop => IsAtLoot || gunShopCamera.OrNull() is { Enabled: true } || clothesShopCamera.OrNull() is { Enabled: true };

    public void SetLootCamera(Transform? position, float? fieldOfView = null)
    {
        if (position.Exists())
            lootCamera!.SetPosition(position);
        if (fieldOfView is { } fov)
            lootCamera!.SetFov(fov);
        EnableCamera(lootCamera);
    }
}

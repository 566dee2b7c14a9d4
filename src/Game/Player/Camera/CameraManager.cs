using App.Shop.GunSlider;

namespace App.Player;

/// <summary>Lets exactly one way of moving the main camera work, or none.</summary>
public sealed class CameraManager : Component
{
    public RigCamera? rigCamera { get; private set; } // open

    public RestPlaceCamera? RestPlaceCamera { get; private set; } // open

    public void EnableCamera(Component? camera) { } // open

    public void SetPlayerCamera() { } // open

    public void SetVehicleCamera(VehicleComponents vehicle) { } // open

    public void SetRigCamera() { } // open

    public void SetWreckCamera(WreckHelper wreck) { } // open

    public bool RunningWreckCamera() => false; // open

    public void SetMenuCamera() { } // open

    public void SetGunShopCamera(GunSliderControl sliderControl) { } // open

    public void SetClothesShopCamera() { } // open

    public void SetHelicopterCamera(Transform target) { } // open

    public void SetSkateboardCamera(SceneObject board) { } // open

    public void SetAircraftCamera(Transform target) { } // open

    public void SetDogShopCamera() { } // open

    public void SetRestPlaceCamera() { } // open

    public void SetHairDressingSaloonCamera() { } // open

    public void SetLootCamera(Transform? position, float? fieldOfView = null) { } // open
}

/*
 * Frames the hero at a dress stand by the kind of clothes on show. The kind picks one of two
 * camera places and which way the hero faces. DressStand and SetClothesKind should be set before
 * enabling, which snaps to the place; a later change of kind makes OnFrame glide there.
 */
namespace App.Player;

/// <summary>Shows the hero at a dress stand: his head for a hat, his back for a backpack.</summary>
public sealed class ClothesShopCamera : Component
{
    public ClothesKind[] HeadClothesKinds =
    [
        ClothesKind.Hat, ClothesKind.Glasses, ClothesKind.Mask, ClothesKind.Face, ClothesKind.Hair, ClothesKind.Beard,
        ClothesKind.TattooFace, ClothesKind.TattooArm,
    ];
    public ClothesKind[] BackClothesKinds = [ClothesKind.TattooBack, ClothesKind.Backpack];

    /// <summary>Metres and degrees a second.</summary>
    public float speed = 5, rotationSpeed = 100;

    ClothesKind clothesKind;
    PlayerModel? playerModel;

    public DressStand? DressStand { get; set; }

    /// <summary>
    /// Callers check DressStand first. Kinds for the back are not in the head list, so they get the
    /// whole-body place.
    /// </summary>
    Transform? Place => HeadClothesKinds.Contains(clothesKind) ? DressStand!.headCameraPosition : DressStand!.wholeBodyCameraPosition;

    public void SetClothesKind(ClothesKind clothesKind, PlayerModel playerModel) =>
        (this.clothesKind, this.playerModel) = (clothesKind, playerModel);

    protected override void OnEnabled()
    {
        if (!DressStand.Exists())
            return;
        Transform.SnapTo(Place);
        TurnHero();
    }

    protected override void OnFrame()
    {
        if (!DressStand.Exists())
            return;
        TurnHero();
        var place = Place;
        if (place.Exists())
            Transform.GlideTo(place.Position, place.Rotation, speed, rotationSpeed);
    }

    void TurnHero()
    {
        var hero = playerModel?.Transform;
        // For the back the hero turns around and the camera keeps its side.
        if (hero.Exists())
            hero.Forward = BackClothesKinds.Contains(clothesKind) ? -DressStand!.Transform.Forward : DressStand!.Transform.Forward;
    }
}

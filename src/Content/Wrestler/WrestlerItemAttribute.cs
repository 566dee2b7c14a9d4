using Content.People;
using static App.Clothing.CustomizationItem;
using static App.Clothing.CustomizationItemTypes;

namespace Content.Wrestler;

/// <summary>
/// The method makes a piece for the wrestler, or none where the item stands for wearing nothing. His catalogue gets the item, and beside it
/// stand its models, one for each size.
/// </summary>
sealed class WrestlerItemAttribute(string id, CustomizationItemTypes type, int price) : ResourceAttribute($"Wrestler/Items/{id}")
{
    /// <summary>Of a beard, 0 to 1.</summary>
    public float Length { get; init; }

    public override IEnumerable<ResourceAttribute> Companions =>
        Enum.GetValues<BodyTypes>().Skip(1).Select(body => new Model(id, type, body));

    public override object Finish(object? built) => new CustomizationItemSize
    {
        Name = id, Id = id, CustomizationItemType = type, Price = price, Order = built is null ? -1 : price, IsOptional = built is null,
        raceType = RaceTypes.Caucasian, Widget3D = ModelOf(built, BodyTypes.Normal), Widget3dFat = ModelOf(built, BodyTypes.Fat),
        Widget3dSlim = ModelOf(built, BodyTypes.Slim),
        blendShapeWeight = [Length],
        noHideBody = type is not (Torso or CustomizationItemTypes.Mask or KShorts or Trousers),
    };

    string ModelOf(object? built, BodyTypes body) => built is null ? "" : $"Wrestler/Models/{id}/{body}";

    /// <summary>It hangs down from the lip.</summary>
    static Vector3 Long(Vector3 place)
    {
        var below = HumanSkeleton.Joint(HumanBone.Head).Y + 0.02f - place.Y;
        return below > 0 ? place with { Y = place.Y - below * 2 } : place;
    }

    sealed class Model(string id, CustomizationItemTypes type, BodyTypes body) : ResourceAttribute($"Wrestler/Models/{id}/{body}")
    {
        public override object? Finish(object? built)
        {
            if (built is not Piece piece)
                return null;
            var physique = WrestlerBody.Of(body);
            // Whatever he wears is tucked into his belt, and fits into a car.
            var mesh = WrestlerBody.Cut(piece.Name, into => piece.Cut(into, physique), piece.Hides | Skin.Hem | Skin.Headroom);
            var shape = WrestlerBody.Part(piece.Name, type == CustomizationItemTypes.Beard ? mesh.WithShape(Long) : mesh, Color.White);
            return WrestlerBody.Model(id, type switch
            {
                // What they leave free is skin again.
                Torso => [shape, WrestlerBody.Torso(physique, piece.Hides)],
                Head or CustomizationItemTypes.Mask => [WrestlerBody.Skull(), shape],
                _ => [shape],
            });
        }
    }
}

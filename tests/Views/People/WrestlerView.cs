/*
 * Photographs wardrobe items in rows, one picture per Rail step. Rail gathers the items of the
 * given types, has Built dress one wrestler for each, aims the camera, and takes the picture. It
 * then destroys the wrestlers, because the next row stands in the same place in the same scene.
 */
namespace Views.People;

using static CustomizationItemTypes;

/// <summary>The hero who is put together: all that he can be made of, a row for each place.</summary>
public sealed class WrestlerView : View
{
    public override string Scene => "Studio";

    public override IReadOnlyList<Step> Steps =>
    [
        Rail("heads", 0.55f, Head, Haircut, CustomizationItemTypes.Beard),
        Rail("faces", 0.55f, Glass, CustomizationItemTypes.Mask, TattoFace),
        Rail("wear", 0.95f, Torso, Shorts, KShorts, Trousers, Arms), Rail("ink", 0.95f, TatooTorsoFront, TattoArm, Elbow),
        Rail("back", 0.95f, TattoTorsoBack),
    ];

    static Step Rail(string name, float apart, params CustomizationItemTypes[] types) => stage =>
    {
        var catalogue = new AssetsManager("Wrestler/Items");
        var items = types.SelectMany(catalogue.FindItems).Where(static item => !item.IsOptional).ToArray();
        // The row is centred on x = 0 and the heads turn by turns. With five items 0.55 apart, x
        // runs from -1.1 to 1.1 and the yaw goes 158, 180, 202, 158, 180; "back" swaps the 180 for
        // 0.
        var heroes = items.Select((item, i) => Built(catalogue, item, new((i - (items.Length - 1) / 2f) * apart, 0, 0),
            (name == "back" ? 0 : 180) + (i % 3 - 1) * 22)).ToArray();
        // The spacing also picks the camera: 0.55 gives the close view of heads, 0.95 the wider
        // one.
        var isHead = apart < 0.9f;
        var camera = Camera.Main!;
        camera.Transform.LocalPosition = isHead ? new(0, 1.8f, -5.4f) : new(0, 1.5f, -9.4f);
        camera.Transform.LookAt(new(0, isHead ? 1.74f : 1f, 0));
        camera.fieldOfView = isHead ? 26 : 30;
        stage.Play(1);
        stage.TakePicture(name);
        foreach (var hero in heroes)
            hero.DestroyNow();
    };

    /// <summary>As he comes, but for one thing.</summary>
    static SceneObject Built(AssetsManager catalogue, ICustomItem with, Vector3 at, float yaw)
    {
        var hero = Resources.Load<SceneObject>("People/Wrestler")!.Instantiate(at, Maths.Euler(0, yaw), null);
        var info = new CustomInfo(catalogue)
        {
            Head = catalogue.FindHead("rockyFace"), BodyType = CustomizationItem.BodyTypes.Normal,
            StatureType = CustomizationItem.StatureType.Normal,
        };
        // The shown item is set last, so it has the final word over a default of the same type.
        foreach (var id in (ReadOnlySpan<string>)["blondMohawk", "trunks", "tape", with.Id])
            info.SetItemId(catalogue.FindItem(id)!.CustomizationItemType, id);
        if (with is CustomizationItem { CustomizationItemType: Head } head)
            info.Head = head;
        new CustomDressedWrestlerBuilder(hero.Children.First(static child => child.Name == "Skeleton"), catalogue).Build(info);
        return hero;
    }
}

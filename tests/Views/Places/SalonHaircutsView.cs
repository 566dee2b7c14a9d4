/*
 * Shows 24 haircuts in three rows of eight, each row once from either side. Row builds its heads,
 * takes the picture and destroys them before the next row. Head copies a person, leaves one
 * haircut on, and strips the parts that need a salon.
 */
using App.Minigames.HairDressing;

namespace Views.Places;

/// <summary>Every haircut on another head, as the hairdresser and as the mirror see it.</summary>
public sealed class SalonHaircutsView : View
{
    const int InRow = 8;

    static readonly string[] people = ["Plumber", "Florist", "Butcher", "Dancer", "Teacher", "Captain", "Painter", "Grandmother"];

    public override string Scene => "Studio";

    public override IReadOnlyList<Step> Steps =>
        [Row(0, 160), Row(1, 160), Row(2, 160), Row(0, 20), Row(1, 20), Row(2, 20)];

    static Step Row(int row, float yaw) => stage =>
    {
        // Centred on x = 0: the eight heads stand from -2.1 to 2.1.
        var heads = Enumerable.Range(0, InRow).Select(i => Head(row * InRow + i, new((i - (InRow - 1) / 2f) * 0.6f, 0, 0), yaw)).ToArray();
        var camera = Camera.Main!;
        camera.Transform.LocalPosition = new(0, 1.66f, -4.6f);
        camera.Transform.LookAt(new(0, 1.6f, 0));
        camera.fieldOfView = 34;
        stage.Play(0.3f);
        stage.TakePicture($"row{row}{(yaw > 90 ? "Front" : "Back")}");
        foreach (var head in heads)
            head.DestroyNow();
    };

    static SceneObject Head(int number, Vector3 at, float yaw)
    {
        // Each row moves on by three people, so a column doesn't repeat its person: number 0 is
        // the Plumber, and number 8 gives (8 + 3) % 8 = 3, the Dancer.
        var person = Resources.Load<SceneObject>($"Salon/{people[(number + number / InRow * 3) % people.Length]}")!.Copy();
        // Hidden haircuts have to be found too, or the number would point to the wrong one.
        var haircuts = person.FindAllBelow<HairDressingClothesItem>(includeInactive: true);
        var stubble = person.Find<HairDressingClothesManager>()!.skinnedMeshRendererClothesItems[0].skinnedMeshRenderer;
        foreach (var haircut in haircuts)
            haircut.SetActive(haircut == haircuts[number], stubble);
        // There is no salon here.
        foreach (var part in (Component[])[person.Find<Customer>()!, person.Find<HairDressingClothesManager>()!,
            person.Find<CustomerNavMeshWalker>()!])
            part.DestroyNow();
        // Placed only now, after the salon's parts are gone.
        person.Transform.SetPose(at, Maths.Euler(0, yaw));
        World.Place(person);
        return person;
    }
}

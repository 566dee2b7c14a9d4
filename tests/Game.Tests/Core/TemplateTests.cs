/*
 * Brings the scene object templates among the resources to life one by one and collects what goes
 * wrong: logged errors and warnings, and renderers without mesh or material. A template added to
 * the resources is covered without a change here, unless its name is in the list of exceptions.
 */
using App.GUI.InputHandling;
using App.Traffic;
using Game.Tests.Ai;

namespace Game.Tests.Core;

public sealed class TemplateTests : StreetLifeTest
{
    /// <summary>They come to life within something larger: a flock, a vehicle, the care of an owner, a game of cards.</summary>
    static readonly string[] parts = ["Pigeon", "AI", "Bulldog", "Husky", "Shepherd", "Card"];

    [Fact]
    public void Every_template_comes_to_life_complete_and_without_complaint()
    {
        World.Place(new("Traffic") { Components = { new VehiclesManager(), new InputContainer(), new AccelerationJoystick() } });
        World.Place(new("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } });
        var complaints = new List<string>();

        foreach (var template in Resources.LoadAll<SceneObject>("").Where(template => !parts.Contains(template.Name)))
        {
            // A recorder for each round ties messages to the template that caused them.
            using var log = new LogRecorder();
            var copy = template.Instantiate(new Vector3(20, 0.1f, 20), Quaternion.Identity);
            // Activated explicitly, so that a template saved as inactive also gets to run.
            copy.Active = true;
            Run(0.1f);
            complaints.AddRange(log.Errors.Concat(log.Warnings).Select(told => $"{template.Name}: {told}"));
            complaints.AddRange(copy.FindAllBelow<MeshRenderer>(includeInactive: true)
                .Where(static part => part.mesh is null || part.material is null)
                .Select(part => $"{template.Name}: {part.Object} has nothing to show."));
            // Removed before the next round, because all copies are placed at the same spot.
            copy.DestroyNow();
        }

        // Asserting after the loop shows the complaints about all templates in one run.
        Assert.True(complaints.Count == 0, string.Join("\n", complaints));
    }
}

/*
 * Builds the base-layer states for sitting, sleeping, eating and waiting. Resting follows flags:
 * SitDown, LieDown and EatSitting lead in from Grounded, and clearing them leads out again. The
 * waiting states have no way in among these rules, only ways out, so they are begun by name.
 * Crawling, choking and falling belong to other groups, which must be in the same layer.
 */
using Content.Clips;
using Content.Clips.Streets;

namespace Content.Animators;

/// <summary>Sitting, sleeping, and what people do while they wait.</summary>
static class RestStates
{
    /// <summary>
    /// SitDown is not looked at again until Sit is reached, so whoever changes his mind halfway
    /// still sits before he gets up. For WaitMachine, misery and KOHit stand before walking off, so
    /// a person hit while moving falls.
    /// </summary>
    public static StateGroup Group => new(
        [
            new("RestMachine.SitDown", Resting.SitDown),
            new("RestMachine.Sit", Resting.Sit),
            new("RestMachine.GetUp", Resting.GetUp),
            new("RestMachine.Sleep", Lying.Sleep),
            new("RestMachine.Eat", Resting.Eat),
            new("WaitMachine.LookAround", Idling.LookAround),
            new("WaitMachine.Wonder", Idling.Wonder),
            new("WaitMachine.Talk", Talking.Talk), new("WaitMachine.Listen", Meeting.Listen), new("WaitMachine.Laugh", Meeting.Laugh),
            new("WaitMachine.Greet", Meeting.Greet), new("WaitMachine.Wave", Meeting.Wave),
            new("WaitMachine.Argue", Meeting.Argue), new("WaitMachine.Shove", Meeting.Shove),
        ],
        [
            new("Grounded", "RestMachine.SitDown", "SitDown", 0.2f),
            new("Grounded", "RestMachine.Sleep", "LieDown", 0.6f),
            new("RestMachine.SitDown", "RestMachine.Sit", "end", 0.2f),
            new("RestMachine.Sit", "RestMachine.GetUp", "!SitDown", 0.1f),
            new("RestMachine.GetUp", "CrawlMachine.Crawl", "Crawl", 0.3f),
            new("RestMachine.GetUp", "Grounded", "after 0.9", 0.2f),
            new("RestMachine.Sleep", "Grounded", "!LieDown", 0.6f),
            new("Grounded", "RestMachine.Eat", "EatSitting", 0.5f),
            new("RestMachine.Eat", "Grounded", "!EatSitting", 0.4f),
            .. MiseryStates.From("WaitMachine.*"), new("WaitMachine.*", "KOMachine.Fall", "KOHit", 0.1f),
            new("WaitMachine.*", "Grounded", "Forward > 0.1", 0.2f),
            new("WaitMachine.*", "Grounded", "end", 0.4f),
        ]);
}

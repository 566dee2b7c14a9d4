namespace Views.People;

public sealed class ClipsFightView : ClipsView
{
    public override IReadOnlyList<Step> Steps =>
    [
        .. ((string[])["Jab", "Cross", "Uppercut", "FrontKick", "RoundKick", "HitHighFrontWeak", "HitHighBackWeak",
            "HitHighLeftWeak", "HitHighRightWeak"])
            .Select(state => Strip(state.ToLowerInvariant(), $"AdvancedFightMachine.{state}", person: "Hero")),
    ];
}

namespace App.AI;

/// <summary>Somebody who isn't afraid of the hero watches him fight.</summary>
sealed class Spectacle(PastimeAIModule onlooker) : Encounter
{
    /// <summary>Metres to a hero who has moved on, and seconds for which one stares after the last blow.</summary>
    const float Gone = 14, Stay = 5;

    static readonly NameHash wonder = "Base Layer.WaitMachine.Wonder";

    readonly PlayerModel player = ServiceLocator.GetPlayerModel();
    float endsAt;

    public override bool IsOver => Time.Now > endsAt || !player.Transform.Exists() || Way.Length() > Gone;

    Vector3 Way => Maths.Flat(player.Transform!.Position - onlooker.ComponentsRoot.Position);

    public Spectacle GoOn()
    {
        endsAt = Time.Now + Stay;
        return this;
    }

    public override void Play(PastimeAIModule one)
    {
        one.Legs.Stop();
        if (one.IsFreeToMove && one.FacesTo(Way))
            one.Gesture(wonder);
    }
}

namespace App.AI;

/// <summary>Somebody comes up to the hero who stands about, takes a picture of him and goes on, proud of it.</summary>
sealed class Admiration(PastimeAIModule fan, Occupation gesture) : Encounter
{
    /// <summary>Metres for a good picture, and to a hero who has left.</summary>
    const float Nearest = 2.2f, Gone = 9;

    /// <summary>Seconds for the way, and with the hero.</summary>
    const float Longest = 14, Stay = 7.5f;

    readonly Activity activity = new(fan);
    readonly PlayerModel player = ServiceLocator.GetPlayerModel();
    float endsAt;
    bool isThere;

    public override bool IsOver => Time.Now > endsAt || !player.Transform.Exists() || !player.IsUp || Way.Length() > Gone && isThere;

    Vector3 Way => Maths.Flat(player.Transform!.Position - fan.ComponentsRoot.Position);

    public Admiration Anew()
    {
        (endsAt, isThere) = (Time.Now + Longest, false);
        return this;
    }

    public override void Play(PastimeAIModule one)
    {
        if (!isThere && Way.Length() > Nearest)
        {
            if (fan.Legs.TargetTransform != player.Transform)
                fan.Legs.FollowTransform(fan, player.Transform!, NavmeshWalkerSpeed.Walk);
            return;
        }
        fan.Legs.Stop();
        if (isThere)
        {
            activity.Update();
        }
        else if (fan.FacesTo(Way) && fan.IsFreeToMove)
        {
            (isThere, endsAt) = (true, Time.Now + Stay);
            activity.Begin(gesture, isSeated: false, isUnderWay: false);
        }
    }

    public override void Leave(PastimeAIModule one, bool isFrightened) => activity.End(isFrightened);
}

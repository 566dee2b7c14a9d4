namespace Content.Quests;

/// <summary>Hangs over somebody's head until he is beaten.</summary>
sealed class SignOfLife : Component
{
    protected override void OnCreated()
    {
        if (Object.TryFindAbove(out Health? person))
            person.OnDie += (_, _) => Object.Active = false;
    }
}

namespace App.AI;

public static class PartOfTraffic
{
    extension(SceneObject one)
    {
        /// <summary>
        /// It comes and goes with the traffic, in the street or on the pavement. What a job, a quest or a parking place keeps doesn't,
        /// and waits for the player.
        /// </summary>
        public bool BelongsToTraffic
        {
            get => one.Find<DestroyGameObject>().OrNull() is { Enabled: true };
            set => one.Find<DestroyGameObject>().OrNull()?.Enabled = value;
        }
    }
}

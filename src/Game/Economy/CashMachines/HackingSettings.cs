namespace App.Interaction;

public sealed partial class ATMInteractiveObject
{
    /// <summary>Each hack of the same machine brings more and leaves less time.</summary>
    public sealed class HackingSettings
    {
        /// <summary>Seconds.</summary>
        public int MinTime = 5, MaxTime = 20;
        public float TimeReductionPerAttempt = 0.5f;
        public float TimePenalizationSeconds = 1;
        public int MinReward = 1000;

        /// <summary>Whoever has got it has emptied the machine.</summary>
        public int MaxReward = 10000;
        public int RewardIncreasePerAttempt = 500;
    }
}

namespace Content.Quests;

/// <summary>Texts with the names of those who have something to say.</summary>
static class Speakers
{
    public const int Nora = 320010, Gus = 320011, Foreman = 320012, Tailor = 320013, Bookkeeper = 320014, Crane = 320015,
        Professor = 320016;
}

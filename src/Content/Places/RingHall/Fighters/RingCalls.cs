/*
 * Fills an announcer with shouts, sorted by the occasion on which they are heard. Each one is
 * synthesised by Voice.Says from a name and a string of sounds, with pitch and rise set where the
 * usual 128 hertz and 1.35 don't suit.
 */
using static Content.Places.RingHall.Fighters.Voice;

namespace Content.Places.RingHall.Fighters;

/// <summary>Everything that the announcer has to say in the course of an evening.</summary>
static class RingCalls
{
    /// <summary>
    /// Sounds are parted by single spaces and words by "_"; a sound that Voice has no letter for,
    /// even an empty one from a double space, throws. Only what follows the last "_" is stressed,
    /// so "f ai t", which has none, is shouted throughout: its sounds begin at about 165, 156 and
    /// 148 hertz, as a rise of 0.85 lets the voice fall.
    /// </summary>
    public static Announcer Build() => new()
    {
        fightCountingClips = [Says("Are you ready?", "a r _ y u _ r e d i", rise: 1.5f), Says("Fight!", "f ai t", 165, 0.85f)],
        successClips =
        [
            Says("Brutal!", "b r u t o l", 140), Says("What a combo!", "w o t _ a _ k o m b ou"), Says("Big hit!", "b i g _ h i t", 150),
            Says("Beautiful!", "b y u t i f u l", 135, 1.2f),
        ],
        failClips =
        [
            Says("Ouch!", "au ch", 150, 0.8f), Says("That hurts!", "d a t _ h e r t s", 140, 1.1f),
            Says("Oh no!", "ou _ n ou", 165, 0.75f), Says("He feels that!", "h i _ f i l z _ d a t"),
        ],
        endFightSuccessClips = [Says("Knockout!", "n o k au t", 145, 1.5f), Says("We have a winner!", "w i _ h a v _ a _ w i n e r")],
        endFightFailClips = [Says("It's over!", "i t s _ ou v e r", 150, 0.7f), Says("Good night!", "g u d _ n ai t", 140, 0.75f)],
        playerEnteringClips =
        [
            Says("Here comes the hero!", "h i r _ k a m z _ d e _ h i r ou"),
            Says("Make some noise!", "m ei k _ s a m _ n oi z", 120, 1.5f),
        ],
        enemyEnteringClips =
            [Says("The challenger!", "d e _ ch a l e n ch e r", 110), Says("Who is next?", "h u _ i z _ n e k s t", 115, 1.5f)],
        npcEnteringClips =
        [
            Says("Let's go!", "l e t s _ g ou", 130, 1.4f), Says("What a night!", "w o t _ a _ n ai t"),
            Says("Here they come!", "h i r _ d ei _ k a m", 120),
        ],
    };
}

namespace App.Core;

/// <summary>The editions of the game. Stored as integers, so the numbering is fixed.</summary>
public enum GameTitle
{
    Unspecified = 0,
    Kestrom = 1,
    Valdrun = 2,
    Pellmark = 3,
    Corvane = 4,
    Sorvel = 5,
    Miravent = 6,
    Glessin = 7,
    Brantiv = 8,
    Durnhal = 9,
    Yorvast = 10,
    Fenrovic = 11,
    Nulvara = 12,
    Osterin = 13,
    Quandrel = 14,
    Altrevon = 15,
    Grombel = 16,
    Vexmoor = 17,
    Lirrowe = 18,
}

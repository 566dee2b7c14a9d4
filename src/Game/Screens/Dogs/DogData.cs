namespace App.GUI;

/// <summary>A dog as the screen of the dead ones shows it.</summary>
/// <param name="ID">Its breed.</param>
public sealed record DogData(string ID, string Name, bool IsAlive);

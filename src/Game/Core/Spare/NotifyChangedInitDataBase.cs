namespace App.Core;

/// <summary>Describes two states of a collection to whoever compares them.</summary>
public abstract class NotifyChangedInitDataBase;

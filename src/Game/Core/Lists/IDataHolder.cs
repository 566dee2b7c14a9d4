namespace App.GUI;

/// <summary>Something that a row of a table can show.</summary>
public interface IDataHolder;

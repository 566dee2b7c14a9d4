namespace App.GUI;

/// <summary>The answer to a dialog; 0 while there is none.</summary>
public enum DialogResult
{
    Yes = 1,
    No = 2,
}

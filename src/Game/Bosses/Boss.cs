namespace App.Bosses;

public class Boss : Component; // open

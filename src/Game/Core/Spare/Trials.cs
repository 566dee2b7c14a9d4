namespace App.Core;

/// <summary>Does nothing; here developers try out how textures are packed.</summary>
public sealed class TestCompression : Component;

/// <summary>Does nothing; stands for what models are exported with.</summary>
public sealed class ObjExporter : Asset;

public sealed class ObjExporterScript;

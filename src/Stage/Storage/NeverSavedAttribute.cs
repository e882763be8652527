namespace Canglan.Stage.Storage;

/// <summary>A kind of a saved record that only lives during play: nothing that is saved holds one.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class NeverSavedAttribute : Attribute;

/*
 * Literal for a ContentDefinition. ContentValue does the holding, reading and comparing; this
 * class fixes the types and supplies the labels for DescribeValue.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Names a mission.</summary>
[ConcreteValueType]
[VantleDropdownPath("Game Data/Content Definitions")]
public sealed class ContentDefinitionValue : ContentValue<ContentDefinitionValue, ContentDefinition, ContentDefinitionAssetReference>
{
    public ContentDefinitionValue() { }

    /// <summary>
    /// Json.NET matches the parameter to the property serialized as "Value".
    /// </summary>
    [JsonConstructor]
    public ContentDefinitionValue(ContentDefinition? value) : base(value) { }

    /// <summary>
    /// Also shown while a referenced asset isn't loaded.
    /// </summary>
    protected override string Undefined => "ContentDefinition(<undefined>)";
    protected override string KindOf(ContentDefinition asset) => "ContentDefinition";
}

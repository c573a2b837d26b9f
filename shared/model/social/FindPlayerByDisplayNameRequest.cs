/*
 * Asks for one page of the players found by part of a display name; a blank fragment fails
 * validation.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Social;

public class FindPlayerByDisplayNameRequest : PlayerRelationshipListRequest
{
    [Required]
    public string? DisplayNameFragment { get; set; }
}

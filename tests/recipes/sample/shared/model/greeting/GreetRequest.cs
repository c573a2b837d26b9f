/*
 * Carries the name to greet; a missing or empty one fails validation with the message given here.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model;

public class GreetRequest : BaseJsonObject
{
    [Required(ErrorMessage = "A name is required.")]
    public string? Name { get; set; }
}

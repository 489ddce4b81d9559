using Brivo.Gallery;

if (args.Length > 1)
{
    Console.Error.WriteLine("""
        gallery FOLDER
          writes every leaf of the picture book to a PNG file in that folder
        """);
    return 1;
}
Book.Print(args is [var folder] ? folder : "gallery");
return 0;

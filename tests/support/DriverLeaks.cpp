// What the graphics driver keeps until its end is not ours to free. The leak checker asks for these names.
extern "C" const char* __lsan_default_suppressions() { return "leak:libgallium"; }

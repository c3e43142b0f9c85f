# Reads the standard library and the engine's usual headers once for all files, which halves the time of a build. Whoever
# changes one of those headers waits for everything, so it is an option for working on features.
add_compile_options(-pthread) # a precompiled header fits only files with the same switches
add_library(prepared_headers OBJECT cmake/Prepared.cpp)
target_link_libraries(prepared_headers PRIVATE
  engine_animation engine_base engine_config engine_drawing engine_scopes engine_tasks engine_templates engine_ui fmt::fmt)
target_compile_options(prepared_headers PRIVATE "SHELL:-x c++-header" "SHELL:-Xclang -fno-pch-timestamp")
set_target_properties(prepared_headers PROPERTIES CXX_COMPILER_LAUNCHER "")
set(prepared ${CMAKE_BINARY_DIR}/CMakeFiles/prepared_headers.dir/cmake/Prepared.cpp.o)
add_compile_options("$<$<NOT:$<STREQUAL:$<TARGET_PROPERTY:NAME>,prepared_headers>>:SHELL:-include-pch ${prepared}>")

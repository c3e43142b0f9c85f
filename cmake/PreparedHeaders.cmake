# Reads the standard library and the engine's usual headers once for all files, which halves the time of a build. Whoever
# changes one of those headers waits for everything, so it is an option for working on features.
add_compile_options(-pthread) # a precompiled header fits only files with the same switches
add_library(prepared_headers OBJECT cmake/Prepared.cpp)
target_link_libraries(prepared_headers PRIVATE
  engine_animation engine_base engine_config engine_drawing engine_scopes engine_tasks engine_templates engine_ui fmt::fmt)
target_compile_options(prepared_headers PRIVATE "SHELL:-x c++-header" "SHELL:-Xclang -fno-pch-timestamp")
set(prepared ${CMAKE_BINARY_DIR}/CMakeFiles/prepared_headers.dir/cmake/Prepared.cpp.o)
set_target_properties(prepared_headers PROPERTIES CXX_COMPILER_LAUNCHER "")
add_compile_options("$<$<NOT:$<STREQUAL:$<TARGET_PROPERTY:NAME>,prepared_headers>>:SHELL:-include-pch \"${prepared}\">")

# Debian's headers keep their old dates when they are updated; the lists of their packages don't.
file(GLOB packages CONFIGURE_DEPENDS /var/lib/dpkg/info/*-dev*.list /var/lib/dpkg/info/clang-19.list)
set_source_files_properties(cmake/Prepared.cpp PROPERTIES OBJECT_DEPENDS "${packages}")

# Ninja doesn't see that the compiler reads that file: each source names it.
function(order_prepared_headers folder)
  get_property(targets DIRECTORY ${folder} PROPERTY BUILDSYSTEM_TARGETS)
  foreach(target ${targets})
    get_target_property(type ${target} TYPE)
    get_target_property(sources ${target} SOURCES)
    if(NOT target STREQUAL "prepared_headers" AND NOT type MATCHES "INTERFACE_LIBRARY|UTILITY" AND sources)
      get_target_property(home ${target} SOURCE_DIR)
      list(TRANSFORM sources PREPEND ${home}/ REGEX "^[^/]")
      set_source_files_properties(${sources} TARGET_DIRECTORY ${target} PROPERTIES OBJECT_DEPENDS ${prepared})
    endif()
  endforeach()
  get_property(subfolders DIRECTORY ${folder} PROPERTY SUBDIRECTORIES)
  foreach(subfolder ${subfolders})
    order_prepared_headers(${subfolder})
  endforeach()
endfunction()
cmake_language(DEFER CALL order_prepared_headers ${CMAKE_SOURCE_DIR})

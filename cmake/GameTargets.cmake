# One folder is one library, and it sees only the folders that it names: each library's headers are reached through an
# include folder of its own, so that an include of anything else fails to build.

find_program(CCACHE ccache)
if(CCACHE)
  # A common base folder lets every checkout build from the same cache.
  set(CMAKE_CXX_COMPILER_LAUNCHER env CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1 ${CCACHE})
endif()

# game_library(features_gifts GiftService.cpp ...): a library of this folder, with its headers as "features/gifts/...".
function(game_library name)
  file(RELATIVE_PATH folder ${CMAKE_SOURCE_DIR}/src ${CMAKE_CURRENT_SOURCE_DIR})
  set(includes ${CMAKE_BINARY_DIR}/include/${name})
  cmake_path(GET folder PARENT_PATH parent)
  file(MAKE_DIRECTORY ${includes}/${parent})
  file(CREATE_LINK ${CMAKE_CURRENT_SOURCE_DIR} ${includes}/${folder} SYMBOLIC)
  if(ARGN)
    add_library(${name} STATIC ${ARGN})
    target_include_directories(${name} PUBLIC ${includes})
  else()
    add_library(${name} INTERFACE)
    target_include_directories(${name} INTERFACE ${includes})
  endif()
endfunction()

# game_interfaces(features/gifts HEADERS IGiftService.hpp ... STANDS_ON ...): the library features_gifts_api, which
# shows others these headers of the folder and nothing else of it. Where the folder has made that library itself, it
# only gets the links.
function(game_interfaces folder)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "HEADERS;STANDS_ON")
  string(REGEX REPLACE "/api$" "" name ${folder})
  string(REPLACE / _ name ${name}_api)
  if(NOT TARGET ${name})
    add_library(${name} INTERFACE)
    set(includes ${CMAKE_BINARY_DIR}/interfaces/${name})
    file(MAKE_DIRECTORY ${includes}/${folder})
    foreach(header ${arg_HEADERS})
      file(CREATE_LINK ${CMAKE_SOURCE_DIR}/src/${folder}/${header} ${includes}/${folder}/${header} SYMBOLIC)
    endforeach()
    target_include_directories(${name} INTERFACE ${includes})
  endif()
  target_link_libraries(${name} INTERFACE ${arg_STANDS_ON})
  set_property(GLOBAL APPEND PROPERTY game_interfaces ${name})
  list(TRANSFORM arg_HEADERS PREPEND ${folder}/)
  set_property(GLOBAL APPEND PROPERTY game_interface_headers ${arg_HEADERS})
endfunction()

# game_test(rewards_tests WalletTests.cpp ...): a test program; ./test finds and runs it.
function(game_test name)
  add_executable(${name} ${ARGN})
  target_link_libraries(${name} PRIVATE test_support GTest::gmock GTest::gtest_main)
  target_compile_definitions(${name} PRIVATE PROJECT_FOLDER="${CMAKE_SOURCE_DIR}")
  target_compile_options(${name} PRIVATE -include ${CMAKE_SOURCE_DIR}/tests/support/EnumNames.hpp)
  set_target_properties(${name} PROPERTIES RUNTIME_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/tests)
  add_dependencies(all_tests ${name})
endfunction()

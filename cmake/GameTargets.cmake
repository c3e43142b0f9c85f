# One folder is one library, and it sees only the folders that it names: each library's headers are reached through an
# include folder of its own, so that an include of anything else fails to build.

find_program(CCACHE ccache)
if(CCACHE)
  # A common base folder lets every checkout build from the same cache. The rest is for the presets that read prepared
  # headers: their file differs in each checkout, and what it was made of is looked at anyway.
  set(CMAKE_CXX_COMPILER_LAUNCHER env CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1
      CCACHE_SLOPPINESS=pch_defines,time_macros CCACHE_IGNOREHEADERS=CMakeFiles/prepared_headers.dir ${CCACHE})
endif()

# Every folder with a CMakeLists.txt is a part: it is found, never listed.
function(add_found_folders)
  file(GLOB_RECURSE lists CONFIGURE_DEPENDS RELATIVE ${CMAKE_CURRENT_SOURCE_DIR} */CMakeLists.txt)
  foreach(list ${lists})
    cmake_path(GET list PARENT_PATH folder)
    add_subdirectory(${folder})
  endforeach()
endfunction()

# game_library(features_gifts GiftService.cpp ...): a library of this folder, with its headers as "features/gifts/...".
# ALL stands for every .cpp of the folder, so that files come and go without a conflict; without sources it is headers.
function(game_library name)
  if("${ARGN}" STREQUAL "ALL")
    file(GLOB ARGN CONFIGURE_DEPENDS *.cpp)
  endif()
  file(RELATIVE_PATH folder ${CMAKE_SOURCE_DIR}/src ${CMAKE_CURRENT_SOURCE_DIR})
  set(includes ${CMAKE_BINARY_DIR}/include/${name})
  file(REMOVE_RECURSE ${includes}) # it may stem from another layout of the folders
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
  set_property(GLOBAL APPEND PROPERTY game_libraries ${name})
  set_property(GLOBAL PROPERTY folder_of_${name} ${folder})
  set_property(GLOBAL PROPERTY library_of_${folder} ${name})
endfunction()

# What this folder shows to areas that need it in circles or from a lower floor: its interfaces (I*.hpp) and the plain
# data that is named, nothing else of it.
#     game_interfaces(features_gifts_api [FOLDERS SUBFOLDER ...] [DATA Gift.hpp ...] [STANDS_ON ...])
function(game_interfaces name)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "" "FOLDERS;DATA;STANDS_ON")
  file(RELATIVE_PATH folder ${CMAKE_SOURCE_DIR}/src ${CMAKE_CURRENT_SOURCE_DIR})
  set(patterns I[A-Z]*.hpp)
  foreach(subfolder ${arg_FOLDERS})
    list(APPEND patterns ${subfolder}/I[A-Z]*.hpp)
  endforeach()
  file(GLOB headers CONFIGURE_DEPENDS RELATIVE ${CMAKE_CURRENT_SOURCE_DIR} ${patterns})
  list(APPEND headers ${arg_DATA})
  set(includes ${CMAKE_BINARY_DIR}/interfaces/${name})
  file(REMOVE_RECURSE ${includes})
  foreach(header ${headers})
    cmake_path(GET header PARENT_PATH subfolder)
    file(MAKE_DIRECTORY ${includes}/${folder}/${subfolder})
    file(CREATE_LINK ${CMAKE_CURRENT_SOURCE_DIR}/${header} ${includes}/${folder}/${header} SYMBOLIC)
    set_property(GLOBAL PROPERTY library_of_${folder}/${header} ${name})
  endforeach()
  add_library(${name} INTERFACE)
  target_include_directories(${name} INTERFACE ${includes})
  target_link_libraries(${name} INTERFACE ${arg_STANDS_ON})
  set_property(GLOBAL APPEND PROPERTY game_interfaces ${name})
  list(TRANSFORM headers PREPEND ${folder}/)
  set_property(GLOBAL APPEND PROPERTY game_interface_headers ${headers})
endfunction()

# game_feature(features_gifts INSTALL Features::Gifts::InstallGifts ADD Features::Gifts::AddGifts): joins a library with
# the game. INSTALL binds its services for each game; ADD makes its components, panels and modes known, once a program.
# COMMANDS gives the driver its commands.
function(game_feature library)
  cmake_parse_arguments(PARSE_ARGV 1 arg "" "INSTALL;ADD;COMMANDS" "")
  set_property(GLOBAL APPEND PROPERTY game_features ${library})
  if(arg_INSTALL)
    set_property(GLOBAL APPEND PROPERTY game_installers ${arg_INSTALL})
  endif()
  if(arg_ADD)
    set_property(GLOBAL APPEND PROPERTY game_additions ${arg_ADD})
  endif()
  if(arg_COMMANDS)
    set_property(GLOBAL APPEND PROPERTY game_commands ${arg_COMMANDS})
  endif()
endfunction()

# Gives the game all features, and the file that calls what they named.
function(join_features game)
  get_property(installers GLOBAL PROPERTY game_installers)
  get_property(additions GLOBAL PROPERTY game_additions)
  get_property(commands GLOBAL PROPERTY game_commands)
  foreach(kind installers additions commands)
    set(parameter "")
    set(argument "")
    if("${kind}" STREQUAL "installers")
      set(parameter "engine::Scope& scope")
      set(argument scope)
    elseif("${kind}" STREQUAL "commands")
      set(parameter "Driving::Driver& driver, std::function<engine::Scope&()> project")
      set(argument "driver, project")
    endif()
    set(${kind}_calls "")
    foreach(function ${${kind}})
      string(REGEX REPLACE "::[^:]+$" "" space ${function})
      string(REGEX REPLACE "^.*::" "" short ${function})
      string(APPEND declarations "namespace ${space} { void ${short}(${parameter}); }\n")
      string(APPEND ${kind}_calls "    ${function}(${argument});\n")
    endforeach()
  endforeach()
  set(file ${CMAKE_BINARY_DIR}/Features.cpp)
  file(CONFIGURE OUTPUT ${file} @ONLY CONTENT [[
#include "game/Features.hpp"

@declarations@
namespace Cardkeep {

void InstallFeatures(engine::Scope& scope) {
@installers_calls@}

void AddFeatures() {
@additions_calls@}

void AddFeatureCommands(Driving::Driver& driver, const std::function<engine::Scope&()>& project) {
@commands_calls@}

}
]])
  get_property(features GLOBAL PROPERTY game_features)
  target_sources(${game} PRIVATE ${file})
  target_link_libraries(${game} PRIVATE ${features})
endfunction()

# Libraries that need each other in circles have to do so through their interfaces.
set_property(GLOBAL PROPERTY GLOBAL_DEPENDS_NO_CYCLES ON)

# The floors of docs/architecture.md. An area sees only the interfaces of a higher one.
function(floor_of folder result)
  if(folder MATCHES "^engine/")
    set(floor 0)
  elseif(folder MATCHES "^(backend/balance|balance|markov|presentation|rewards|ui|boot)(/|$)")
    set(floor 2)
  elseif(folder MATCHES "^(logging|builds|foundation|backend|savesystem|publisher|gameserver|driver)(/|$)")
    set(floor 1)
  elseif(folder MATCHES "^features/")
    set(floor 3)
  else()
    set(floor 4)
  endif()
  set(${result} ${floor} PARENT_SCOPE)
endfunction()

function(check_floors)
  get_property(libraries GLOBAL PROPERTY game_libraries)
  foreach(library ${libraries})
    get_property(folder GLOBAL PROPERTY folder_of_${library})
    floor_of(${folder} floor)
    get_target_property(links ${library} INTERFACE_LINK_LIBRARIES)
    string(REGEX REPLACE "\\$<LINK_ONLY:([^>]*)>" "\\1" links "${links}")
    foreach(link ${links})
      get_property(other GLOBAL PROPERTY folder_of_${link})
      if(other AND NOT link MATCHES "_kinds$")
        floor_of(${other} other_floor)
        if(other_floor GREATER floor)
          message(SEND_ERROR "${library} stands below ${link}: it can only use interfaces of ${other}")
        endif()
      endif()
    endforeach()
  endforeach()
endfunction()

# An include of something that a library doesn't stand on finds a header that names what is missing. The compiler cache reads
# the source of the prepared headers for every library: these keep silent then.
function(name_missing_links)
  set(missing ${CMAKE_BINARY_DIR}/missing)
  file(REMOVE_RECURSE ${missing})
  file(GLOB_RECURSE headers RELATIVE ${CMAKE_CURRENT_SOURCE_DIR} *.hpp)
  foreach(header ${headers})
    get_property(library GLOBAL PROPERTY library_of_${header})
    set(folder ${header})
    while(NOT library AND folder)
      cmake_path(GET folder PARENT_PATH folder)
      get_property(library GLOBAL PROPERTY library_of_${folder})
    endwhile()
    file(CONFIGURE OUTPUT ${missing}/${header}
         CONTENT "#ifndef CARDKEEP_PREPARING_HEADERS
#error \"${header} belongs to ${library}: name that in target_link_libraries\"
#endif
")
  endforeach()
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

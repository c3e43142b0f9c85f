#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

struct UIData {
    engine::TemplateHandle ScoreBarActorContainer;
};
BOOST_DESCRIBE_STRUCT(UIData, (), (ScoreBarActorContainer))

}

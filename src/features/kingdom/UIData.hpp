#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

// What a kingdom changes on the blackjack screen.
struct UIData {
    engine::TemplateHandle ScoreBarActorContainer;
};
BOOST_DESCRIBE_STRUCT(UIData, (), (ScoreBarActorContainer))

}

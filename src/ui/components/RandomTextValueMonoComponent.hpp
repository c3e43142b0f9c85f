#pragma once

#include "engine/drawing/Text.hpp"

namespace Ui {

// Shows some number, such as how many friends are said to play.
class RandomTextValueMonoComponent final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Ref<engine::Text> _text;
    BOOST_DESCRIBE_CLASS(RandomTextValueMonoComponent, (), (), (), (_text))
};

}

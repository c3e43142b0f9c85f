#pragma once

#include "engine/drawing/Image.hpp"

namespace Ui {

class ImageMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::Image> Image;

private:
    BOOST_DESCRIBE_CLASS(ImageMonoComponent, (), (Image), (), ())
};

}
